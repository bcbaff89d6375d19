/** Runs in the page, before the app writes its styles: sizes and line heights of texts grow, nothing else. */
export const enlargeTexts = (scale: number) => {
  const { insertRule } = CSSStyleSheet.prototype;
  CSSStyleSheet.prototype.insertRule = function enlarge(rule, index) {
    const isTextStyle = /^\.r-[^{]*\{(font-size|line-height):/.test(rule);
    const enlarged = rule.replace(/[\d.]+px/, (size) => `${Number.parseFloat(size) * scale}px`);
    return insertRule.call(this, isTextStyle ? enlarged : rule, index);
  };
};

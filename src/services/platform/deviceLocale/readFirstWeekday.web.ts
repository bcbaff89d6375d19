import type * as phone from "./readFirstWeekday";

type Week = ReturnType<Intl.Locale["getWeekInfo"]>;

export const readFirstWeekday: typeof phone.readFirstWeekday = () => {
  // Newer browsers have the function, older ones a field, some neither.
  const locale: { getWeekInfo?: () => Week; weekInfo?: Week } = new Intl.Locale(navigator.language);
  const week = locale.getWeekInfo?.() ?? locale.weekInfo;
  return week && week.firstDay % 7;
};

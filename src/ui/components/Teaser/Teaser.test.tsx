/*
 * Checks which picture a teaser loads and how its sizes grow with the screen.
 */
import { render, screen } from "@testing-library/react-native";
import { DEFAULT_IMAGE } from "@/common/constants";
import { getCachedFileSource } from "@/services/platform/fileCache";
import { tID } from "@/ui/design-system/testIdentifiers";
import { Teaser } from ".";
import { scaleToScreen } from "./useTeaserStyles";

test.each([
  ["its own picture", "https://example.org/pmi.jpg", "https://example.org/pmi.jpg"],
  ["the default picture without an address", "", DEFAULT_IMAGE],
])("shows %s", async (_name, url, shown) => {
  await render(
    <Teaser
      url={url}
      headline="Palma"
      subline="Spain"
      onPress={() => {}}
      index={2}
      testIDContext="top_destinations_widget"
    />,
  );

  // Waits for the picture, since its source is obtained asynchronously.
  const picture = await screen.findByTestId(tID("top_destinations_widget_teaser_2_image") ?? "");
  expect(picture.props.source).toEqual([{ uri: await getCachedFileSource(shown) }]);
});

// The rows agree on 350 as the width that leaves a size unchanged. The factor damps the change: at
// 700 the full growth is 140, and half of it gives 140 + 70 = 210.
test.each([
  [350, 1, 140],
  [700, 1, 280],
  [700, 0.5, 210],
  [175, 1, 70],
])("on a screen %i wide, 140 with the factor %d becomes %d", (width, factor, size) => {
  expect(scaleToScreen(140, width, factor)).toBeCloseTo(size);
});

/*
 * Shows pictures in a carousel and moves on by a timer. The index is shared both ways: the timer
 * sets it to move the carousel, and a swipe sets it through onSnapToItem.
 */
import { useEffect, useState } from "react";
import { useAppWindow } from "@/services/platform/appWindow";
import { Carousel } from "@/ui/components/Carousel";
import { DecorativePicture } from "@/ui/components/DecorativePicture";
import { tID } from "@/ui/design-system/testIdentifiers";

const MILLISECONDS_PER_PICTURE = 5000;
const SHARE_OF_WINDOW = 0.3;

/** Photographs that follow each other by themselves, again and again. */
export const CabinGallery = ({ images }: { images: readonly string[] }) => {
  const height = useAppWindow().height * SHARE_OF_WINDOW;
  const [index, setIndex] = useState(0);

  useEffect(() => {
    // Each new index clears the old timer and starts another, so a swiped-to picture also gets its
    // full time. With three pictures, index 2 leads to (2 + 1) % 3 = 0.
    const showNext = () => setIndex((index + 1) % images.length);
    const timer = setTimeout(showNext, MILLISECONDS_PER_PICTURE);
    return () => clearTimeout(timer);
  }, [index, images.length]);

  return (
    <Carousel
      data={images}
      renderItem={({ item }) => (
        <DecorativePicture
          source={item}
          contentFit="contain"
          priority="normal"
          style={{ height }}
        />
      )}
      isEdgeToEdge
      activeIndex={index}
      onSnapToItem={setIndex}
      testID={tID("cabin_gallery")}
    />
  );
};

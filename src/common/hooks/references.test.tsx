/*
 * Renders small components and hooks to check what their refs hold after each render: a shared
 * element reference, the value before and the last element that was there.
 */
import { render, renderHook } from "@testing-library/react-native";
import { type ComponentRef, createRef, type Ref } from "react";
import { View } from "react-native";

import { useCombinedRefs } from "./useCombinedRefs";
import { useMemoizedDefinedElement } from "./useMemoizedDefinedElement";
import { usePrevious } from "./usePrevious";

type BoxElement = ComponentRef<typeof View>;

/**
 * Passes the list on as separate arguments, as a component with several references would.
 */
function Box({ references }: { references: (Ref<BoxElement> | undefined)[] }) {
  return <View ref={useCombinedRefs(...references)} />;
}

it("fills every reference with the element", async () => {
  const objectReference = createRef<BoxElement>();
  const functionReference = jest.fn();
  // The undefined and null entries check that missing references are skipped.
  await render(<Box references={[objectReference, undefined, functionReference, null]} />);
  expect(objectReference.current).not.toBeNull();
  expect(functionReference).toHaveBeenLastCalledWith(objectReference.current);
});

it("remembers the value of the render before", async () => {
  const { result, rerender } = await renderHook((value: number) => usePrevious(value), {
    initialProps: 1,
  });
  // The first render has none before it, so its own value is returned.
  expect(result.current).toBe(1);
  await rerender(2);
  expect(result.current).toBe(1);
  await rerender(3);
  expect(result.current).toBe(2);
});

it("keeps the last element that was there", async () => {
  const { result, rerender } = await renderHook(useMemoizedDefinedElement, {
    initialProps: "first" as string | undefined,
  });
  // An undefined element does not replace the stored one; the next real one does.
  await rerender(undefined);
  expect(result.current).toBe("first");
  await rerender("second");
  expect(result.current).toBe("second");
});

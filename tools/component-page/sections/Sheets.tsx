/*
 * Shows bottom sheets with two kinds of content: a list to choose from, and text whose length
 * changes while the sheet is open. Each specimen owns a ref to its sheet and a button that
 * presents it through that ref. The content's state lives in the component around the sheet, not
 * in the sheet's children.
 */
import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import {
  type BottomSheetHandle,
  BottomSheetWithChildren,
  CustomBottomSheetFlatList,
} from "@/ui/components/BottomSheet";
import { Button } from "@/ui/components/Button";
import { DismissButton } from "@/ui/components/DismissButton";
import { Item } from "@/ui/components/Item";
import { Radio } from "@/ui/components/Radio";
import { Text } from "@/ui/components/Text";
import { Specimen } from "../Specimen";

/**
 * The row count goes into the button's label and its testID, so that two lists on one page can be
 * told apart: "open-3" and "open-40". Rows are the numbers from 0, used as keys as well, and are
 * shown counted from 1.
 */
const ListSheet = ({ rows }: { rows: number }) => {
  const { t } = useTranslation();
  // The ref is null until the sheet has mounted, which is why presenting uses an optional call.
  const sheet = useRef<BottomSheetHandle>(null);
  // Holds the row's number, so the first row is selected at the start.
  const [chosen, setChosen] = useState(0);

  return (
    <>
      <Button
        label={`${t("general:currency")}: ${rows}`}
        onPress={() => sheet.current?.present()}
        testID={`open-${rows}`}
      />
      <BottomSheetWithChildren ref={sheet}>
        <CustomBottomSheetFlatList
          header={t("general:currency")}
          data={Array.from({ length: rows }, (_, row) => row)}
          keyExtractor={String}
          ListFooterComponent={<DismissButton />}
          renderItem={({ item }) => (
            <Item
              label={`${t("general:currency")} ${item + 1}`}
              rightChildren={<Radio selected={item === chosen} />}
              onPress={() => setChosen(item)}
            />
          )}
        />
      </BottomSheetWithChildren>
    </>
  );
};

const PlainSheet = () => {
  const { t } = useTranslation();
  const sheet = useRef<BottomSheetHandle>(null);
  // The button inside the sheet switches between one and four copies of the text, which changes
  // the content's height while it is open. Dismissing sets it back, so the sheet opens short the
  // next time.
  const [isLong, setIsLong] = useState(false);
  const text = t("general:msg_check_before_submitting");

  return (
    <>
      <Button label={t("general:read_more")} onPress={() => sheet.current?.present()} />
      <BottomSheetWithChildren ref={sheet} onDismiss={() => setIsLong(false)}>
        <Text style={{ padding: 16 }}>{isLong ? `${text} ${text} ${text} ${text}` : text}</Text>
        <Button type="ghost" label={t("general:read_more")} onPress={() => setIsLong(!isLong)} />
        <DismissButton style={{ marginBottom: 16 }} />
      </BottomSheetWithChildren>
    </>
  );
};

export const Sheets = () => (
  <>
    <Specimen state="a short list, one taller than the sheet may be">
      <ListSheet rows={3} />
      <ListSheet rows={40} />
    </Specimen>
    <Specimen state="something else, which may grow">
      <PlainSheet />
    </Specimen>
  </>
);

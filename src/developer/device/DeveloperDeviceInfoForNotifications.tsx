/*
 * Offers two rows that copy an identifier of the push service to the clipboard. Both hand their
 * reader to the same helper, which reads, copies and then queues a banner.
 */
import { useTranslation } from "react-i18next";
import { View } from "react-native";
import { copyText } from "@/services/platform/clipboard";
import { marketingPush } from "@/services/platform/marketingPush";
import { useAppDispatch } from "@/state/hooks";
import { uiSlice } from "@/state/ui/uiSlice";
import { ListItemComponent } from "@/ui/components/ListItemComponent";
import { Separator } from "@/ui/components/Separator";
import { tID } from "@/ui/design-system/testIdentifiers";
import { runAction } from "../runAction";

export const DeveloperDeviceInfoForNotifications = () => {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();

  // The reader comes as a function and is called when the row is pressed, so the value is fresh.
  // It is called detached from its object and must not depend on "this".
  const copy = (read: () => Promise<string | undefined>) =>
    void runAction("copyDeviceInfo", async () => {
      const value = await read();
      // Without a value the clipboard keeps what it had and no banner appears.
      if (!value) return;
      await copyText(value);
      // Reached once the copy has succeeded; a rejected copy skips the banner.
      dispatch(uiSlice.actions.queueBannerNotification({ message: t("general:copied") }));
    });

  return (
    <View>
      <ListItemComponent
        title="Copy device id for SFMC"
        onPress={() => copy(marketingPush.getDeviceId)}
        testID={tID("developer_screen_copy_device_id_for_sfmc")}
        endIcon="CopyOutline"
      />
      <Separator />
      <ListItemComponent
        title="Copy system token for SFMC"
        onPress={() => copy(marketingPush.getSystemToken)}
        testID={tID("developer_screen_copy_system_token_for_sfmc")}
        endIcon="CopyOutline"
      />
    </View>
  );
};

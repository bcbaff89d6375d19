import { useTranslation } from "react-i18next";
import { QueryWithExtensionsErrorCode } from "@/services/backend/queries/QueryWithExtensionsErrorCode";

const { Timeout, Other } = QueryWithExtensionsErrorCode;

/** What is said when an address can't be saved. Being offline has texts of its own everywhere. */
export const useAddressFailureTexts = () => {
  const { t } = useTranslation("oci");
  const messages: Partial<Record<QueryWithExtensionsErrorCode, string>> = {
    [Timeout]: t("regulatory_address_timeout_message"),
    [Other]: t("regulatory_address_technical_error_message"),
  };
  return {
    getErrorMessage: (errorCode: QueryWithExtensionsErrorCode | undefined) =>
      errorCode && messages[errorCode],
    failedAgain: { message: t("regulatory_address_save_failed_retry_later") },
  };
};

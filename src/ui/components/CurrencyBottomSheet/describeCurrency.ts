import { getFlagEmojiFromCurrency } from "@/common/flags";
import type { Currency } from "@/services/backend/master-data/records";

export const describeCurrency = ({ id, symbol }: Currency) =>
  [`${getFlagEmojiFromCurrency(id)} ${id}`, symbol].filter(Boolean).join(" / ");

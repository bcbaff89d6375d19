/*
 * Gives each caller the same function and calls no React hook.
 */
import { showActionSheet } from "./showActionSheet.web";
import type { useActionSheet as Contract } from "./useActionSheet";

export const useActionSheet: typeof Contract = () => showActionSheet;

/** All days are texts "yyyy-MM-dd". */
export interface DateDialogProps {
  /** Today when absent. */
  initialDate?: string;
  minimumDate: string;
  maximumDate?: string;
  onConfirm: (date: string) => void;
  onCancel: () => void;
  testID?: string;
}

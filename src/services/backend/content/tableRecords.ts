/*
 * Describes a table as three separate lists: column headers, row headers and cells. Cells and
 * headers share keys as plain text, and nothing here checks that a cell's `columnKey` or `rowKey`
 * occurs in a header list.
 */
import { z } from "zod";

import { listOf, text } from "./optionalValues";

export const Skarvo_Cms_Shared_Models_TabularData_HeaderCell = z.looseObject({
  columnKey: text,
  content: text,
});

/**
 * `value` passes through unchecked, so a reader has to narrow its type before using it.
 */
export const Skarvo_Cms_Shared_Models_TabularData_TableCellContent = z.looseObject({
  cmsKey: text,
  type: text,
  value: z.unknown(),
});

export const Skarvo_Cms_Shared_Models_TabularData_RowHeaderCell = z.looseObject({
  rowKey: text,
  content: Skarvo_Cms_Shared_Models_TabularData_TableCellContent.optional(),
});

export const Skarvo_Cms_Shared_Models_TabularData_TableCell = z.looseObject({
  columnKey: text,
  rowKey: text,
  content: Skarvo_Cms_Shared_Models_TabularData_TableCellContent.optional(),
});

export const Skarvo_Cms_Shared_Models_TabularData_TabularDataModel = z.looseObject({
  headerRow: listOf(Skarvo_Cms_Shared_Models_TabularData_HeaderCell),
  headerColumn: listOf(Skarvo_Cms_Shared_Models_TabularData_RowHeaderCell),
  cells: listOf(Skarvo_Cms_Shared_Models_TabularData_TableCell),
});

export { ColumnCheckbox, isCheckbox } from "./ColumnCheckbox";
export { hasRenderOverride, List, type ListProps } from "./List";
export { ListItem } from "./ListItem";
export { ListItemContent } from "./ListItemContent";
export type { FirstColumn, ListItemProps } from "./types";

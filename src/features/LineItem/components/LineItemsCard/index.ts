export { LineItemListElement, type PressableLineItem } from "./LineItemListElement";
export { LineItemsCard, type LineItemsCardProps } from "./LineItemsCard";
export { Description, LineItemImage, Name, PressableLineItemWrapper } from "./rowParts";
export type { CardLineItem, ProgressScheduleData } from "./types";

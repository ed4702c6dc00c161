export { LineItemListElement } from "./LineItemListElement";
export { LineItemsCard } from "./LineItemsCard";
export { Description, LineItemImage, Name, PressableLineItemWrapper } from "./rowParts";
export type { CardLineItem } from "./types";

import { plain } from "../plain";
import type { ActionItemGroupProps, ActionItemProps } from "./types";

export const ActionItem = ({ title, children }: ActionItemProps) => plain(title, children);
export const ActionItemGroup = ({ children }: ActionItemGroupProps) => plain(null, children);

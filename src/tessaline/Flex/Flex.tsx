import { plain } from "../plain";
import type { FlexProps } from "./types";

export const Flex = ({ children }: FlexProps) => plain(null, children);
export const Grid = Flex;

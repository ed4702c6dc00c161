import { plain } from "../plain";
import type { BoxProps } from "./types";

export const Box = ({ children }: BoxProps) => plain(null, children);

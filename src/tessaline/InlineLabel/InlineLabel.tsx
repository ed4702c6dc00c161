import { plain } from "../plain";
import type { InlineLabelProps } from "./types";

export const InlineLabel = ({ children }: InlineLabelProps) => plain(null, children);

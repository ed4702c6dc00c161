import { plain } from "../plain";
import type { StatusLabelProps } from "./types";

export const StatusLabel = ({ text }: StatusLabelProps) => plain(text);

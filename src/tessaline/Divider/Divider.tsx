import { plain } from "../plain";
import type { DividerProps } from "./types";

export const Divider = (_props: DividerProps) => plain("Divider");

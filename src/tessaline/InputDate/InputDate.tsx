import { plain } from "../plain";
import type { InputDateProps } from "./types";

export const InputDate = ({ placeholder }: InputDateProps) => plain(placeholder);

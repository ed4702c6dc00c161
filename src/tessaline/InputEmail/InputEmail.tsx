import { plain } from "../plain";
import type { InputEmailProps } from "./types";

export const InputEmail = ({ placeholder }: InputEmailProps) => plain(placeholder);

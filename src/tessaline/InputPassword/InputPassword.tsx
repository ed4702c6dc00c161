import { plain } from "../plain";
import type { InputPasswordProps } from "./types";

export const InputPassword = ({ placeholder }: InputPasswordProps) => plain(placeholder);

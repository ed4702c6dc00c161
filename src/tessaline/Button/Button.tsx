import { plain } from "../plain";
import type { ButtonProps } from "./types";

export const Button = ({ label }: ButtonProps) => plain(label);

import { plain } from "../plain";
import type { ChipProps } from "./types";

export const Chip = ({ label }: ChipProps) => plain(label);

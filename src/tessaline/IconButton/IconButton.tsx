import { plain } from "../plain";
import type { IconButtonProps } from "./types";

export const IconButton = ({ accessibilityLabel }: IconButtonProps) => plain(accessibilityLabel);

import { plain } from "../plain";
import type { ContentOverlayProps } from "./types";

export const ContentOverlay = ({ title }: ContentOverlayProps) => plain(title);

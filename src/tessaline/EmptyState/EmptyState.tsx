import { plain } from "../plain";
import type { EmptyStateProps } from "./types";

export const EmptyState = ({ title }: EmptyStateProps) => plain(title);

import type { ReactNode } from "react";

export interface BoxProps {
	children?: ReactNode;
}

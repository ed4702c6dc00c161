import { Children, Fragment, type PropsWithChildren } from "react";
import { Divider } from "@/tessaline";

/** Rows of figures with lines between them. */
export const KPIRows = ({ children }: PropsWithChildren) =>
	Children.toArray(children).map((row, position) => (
		<Fragment key={position}>
			{position ? <Divider /> : null}
			{row}
		</Fragment>
	));

import { Children, Fragment, type PropsWithChildren } from "react";
import { Divider } from "@/tessaline";

/** Rows of figures with lines between them. */
export const KPIRows = ({ children }: PropsWithChildren) =>
	Children.toArray(children).map((row, index) => (
		<Fragment key={index}>
			{index > 0 ? <Divider /> : null}
			{row}
		</Fragment>
	));

import { Children, type ReactNode } from "react";
import { Text, View } from "react-native";

/** Stands in for a component that isn't drawn yet: its words and its children, as plain text. */
export const plain = (words: ReactNode, children?: ReactNode) => (
	<View>
		{words ? <Text>{words}</Text> : null}
		{Children.map(children, (child) => (typeof child === "string" ? <Text>{child}</Text> : child))}
	</View>
);

import { type PropsWithChildren, useContext } from "react";
import { StyleSheet, View } from "react-native";
import { InScrollViewContext, useReportTabHeight } from "./tabHeight";

interface TabScreenContainerProps extends PropsWithChildren {
	/** When the content gets shorter, the tab view keeps its height. */
	noShrink?: boolean;
}

/** The content of one tab. If the whole screen scrolls, it has its natural height; otherwise it fills its page. */
export function TabScreenContainer({ children, noShrink = false }: TabScreenContainerProps) {
	return useContext(InScrollViewContext) ? (
		<MeasuredPage noShrink={noShrink}>{children}</MeasuredPage>
	) : (
		<View style={StyleSheet.absoluteFill}>{children}</View>
	);
}

function MeasuredPage({ children, noShrink = false }: TabScreenContainerProps) {
	const onLayout = useReportTabHeight(noShrink);
	return (
		<View style={styles.page} onLayout={onLayout}>
			{children}
		</View>
	);
}

const styles = StyleSheet.create({ page: { position: "absolute", top: 0, width: "100%" } });

import { type PropsWithChildren, useContext } from "react";
import { StyleSheet, View } from "react-native";
import { InScrollViewContext, useReportTabHeight } from "./tabHeight";

interface TabScreenContainerProps extends PropsWithChildren {
	/** Content that gets shorter leaves the tab view as high as it was. */
	noShrink?: boolean;
}

/** The content of one tab: as high as it is where the whole screen scrolls, else it fills its page. */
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

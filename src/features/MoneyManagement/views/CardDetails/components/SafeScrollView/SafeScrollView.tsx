/*
 * Wraps a ScrollView and decides which element carries the bottom inset. With a footer, it is the
 * footer, and the content ends in a plain gap. Without one, it is a spacer at the end of the
 * content, which scrolls along with it.
 */
import type { ReactNode } from "react";
import { ScrollView, type ScrollViewProps, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { buildThemedStyles, useReportScrolled } from "@/tessaline";
import { FLOATING_BUTTON_SPACE_PX } from "../../../../constants";

/**
 * Other props reach the ScrollView after the defaults set here, so a caller's value wins over
 * them.
 */
interface SafeScrollViewProps extends ScrollViewProps {
	/** Stays visible below the scrolled content. */
	ScrollViewFooterComponent?: ReactNode;
}

/** Leaves room for the phone's lower edge. */
export function SafeScrollView({
	ScrollViewFooterComponent: footer,
	children,
	...props
}: SafeScrollViewProps) {
	const styles = useStyles();
	const { bottom: paddingBottom } = useSafeAreaInsets();
	const scrollReportProps = useReportScrolled();
	// A fragment has no layout of its own, so the parent must stack its children in a column for
	// the footer to stand below.
	return (
		<>
			<ScrollView
				{...scrollReportProps}
				// Presses in its sheets are handled here too, and would otherwise only close the keyboard.
				keyboardShouldPersistTaps="handled"
				{...props}
			>
				{children}
				{footer ? (
					<View testID="ScrollViewBottomInsetSpacer" style={styles.footerSpace} />
				) : (
					<View
						testID="ScrollViewBottomInsetSafeArea"
						style={[styles.bottomSpace, { paddingBottom }]}
					/>
				)}
			</ScrollView>
			{footer ? (
				<View testID="ScrollViewFooterSafeArea" style={[styles.footer, { paddingBottom }]}>
					{footer}
				</View>
			) : null}
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	footerSpace: { height: tokens["space-base"] },
	bottomSpace: { height: FLOATING_BUTTON_SPACE_PX },
	footer: { backgroundColor: tokens["color-surface"], ...tokens["shadow-high"] },
}));

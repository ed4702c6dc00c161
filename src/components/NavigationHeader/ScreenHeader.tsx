import { Header } from "@react-navigation/elements";
import type { NativeStackHeaderProps } from "@react-navigation/native-stack";
import { buildThemedStyles, typographyStyles } from "@/tessaline";

const HEIGHT = 56;

/** The header of every stack, drawn by us: the native one can't keep its title at the left on iOS. */
export function ScreenHeader({ options, back }: NativeStackHeaderProps) {
	const styles = useHeaderStyles();
	return (
		<Header
			title={options.title ?? ""}
			headerTitle={options.headerTitle as string | undefined}
			headerTitleAlign={options.headerTitleAlign ?? "left"}
			headerTitleStyle={[styles.title, options.headerTitleStyle]}
			headerTitleContainerStyle={styles.titleContainer}
			headerLeft={
				options.headerLeft && ((props) => options.headerLeft?.({ ...props, canGoBack: !!back }))
			}
			headerRight={options.headerRight && ((props) => options.headerRight?.(props))}
			headerLeftContainerStyle={styles.side}
			headerRightContainerStyle={styles.side}
			headerStyle={[styles.header, options.headerStyle]}
			headerShadowVisible={false}
		/>
	);
}

const useHeaderStyles = buildThemedStyles((tokens) => ({
	header: { height: HEIGHT, backgroundColor: tokens["color-surface"] },
	title: {
		...typographyStyles.baseRegularBold,
		fontSize: tokens["typography--fontSize-larger"],
		color: tokens["color-heading"],
	},
	titleContainer: { marginHorizontal: tokens["space-small"] },
	side: { paddingHorizontal: tokens["space-smaller"] },
}));

import { type ComponentType, lazy, Suspense, useEffect, useState } from "react";
import { Pressable, ScrollView, View } from "react-native";
import {
	groupsOfRoute,
	navigationRef,
	open,
	type RouteName,
	recordParams,
} from "@/navigation/routes";
import { pullDown } from "@/platform/refreshPull";
import { buildThemedStyles, Heading, IconButton, InputSearch, showToast, Text } from "@/tessaline";

/** The menu's pages: each file in `pages` is one, named after the file and loaded when opened. */
const files = require.context("./pages", false, /\.tsx$/, "lazy");
const pages = files.keys().map((file) => ({
	title: file.replace(/^\.\/|\.tsx$/g, "").replace(/(?<=[a-z])(?=[A-Z])/g, " "),
	Page: lazy(() => files(file) as Promise<{ default: ComponentType<{ onClose: () => void }> }>),
}));

/** Whether the visible page has opened a screen. The menu is hidden until the user returns. */
function useHasOpenedScreen(isPageVisible: boolean): boolean {
	const [isScreenOpen, setIsScreenOpen] = useState(false);
	useEffect(() => {
		if (!isPageVisible) return;
		let initialKey = navigationRef.getCurrentRoute()?.key;
		return navigationRef.addListener("state", () => {
			const currentKey = navigationRef.getCurrentRoute()?.key;
			// The app's first screen wasn't opened by the page.
			initialKey ??= currentKey;
			setIsScreenOpen(currentKey !== initialKey);
		});
	}, [isPageVisible]);
	return isScreenOpen;
}

/** Lists every screen by its route, and pages for testing what has no screen. */
export default function DevPanel({ onClose }: { onClose: () => void }) {
	const styles = useStyles();
	const [visiblePage, setVisiblePage] = useState<(typeof pages)[number]>();
	const [search, setSearch] = useState("");
	const isScreenOpen = useHasOpenedScreen(Boolean(visiblePage));

	// "VisitView 12" opens the visit with the id 12.
	const [searchedName = "", id] = search.trim().split(" ");
	const routes = (Object.keys(groupsOfRoute) as RouteName[]).filter((name) =>
		name.toLowerCase().includes(searchedName.toLowerCase()),
	);
	const openRoute = (name: RouteName) => {
		const param = recordParams[name];
		onClose();
		const previousState = navigationRef.getRootState();
		open(name, id && param ? { [param]: id } : undefined);
		if (navigationRef.getRootState() === previousState) {
			showToast({ message: `${name} isn't in this person's layout` });
		}
	};
	return (
		<View style={[styles.menu, isScreenOpen && styles.hidden]}>
			<View style={styles.header}>
				<Heading level="subtitle">{visiblePage?.title ?? "Development menu"}</Heading>
				<IconButton
					name="cross"
					accessibilityLabel="Close"
					onPress={() => (visiblePage ? setVisiblePage(undefined) : onClose())}
				/>
			</View>
			{visiblePage ? (
				<Suspense>
					<visiblePage.Page onClose={onClose} />
				</Suspense>
			) : (
				<>
					<InputSearch
						placeholder="Route and record id"
						value={search}
						onChange={setSearch}
						onDebouncedChange={setSearch}
					/>
					<ScrollView keyboardShouldPersistTaps="handled">
						{search ? null : (
							<>
								<Row
									text="Pull Down"
									strong
									onPress={() => {
										onClose();
										pullDown();
									}}
								/>
								{pages.map((page) => (
									<Row
										key={page.title}
										text={page.title}
										strong
										onPress={() => setVisiblePage(page)}
									/>
								))}
							</>
						)}
						{routes.map((name) => (
							<Row key={name} text={name} onPress={() => openRoute(name)} />
						))}
					</ScrollView>
				</>
			)}
		</View>
	);
}

function Row({ text, strong, onPress }: { text: string; strong?: boolean; onPress: () => void }) {
	const styles = useStyles();
	return (
		<Pressable accessibilityRole="button" style={styles.row} onPress={onPress}>
			<Text emphasis={strong ? "strong" : undefined}>{text}</Text>
		</Pressable>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	menu: {
		position: "absolute",
		top: 0,
		right: 0,
		bottom: 0,
		left: 0,
		backgroundColor: tokens["color-surface"],
	},
	hidden: { display: "none" },
	header: {
		flexDirection: "row",
		alignItems: "center",
		justifyContent: "space-between",
		paddingLeft: tokens["space-base"],
	},
	row: { paddingHorizontal: tokens["space-base"], paddingVertical: tokens["space-slim"] },
}));

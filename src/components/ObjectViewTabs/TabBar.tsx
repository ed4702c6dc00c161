import {
	type MaterialTopTabBarProps,
	MaterialTopTabBar as StandardTabBar,
} from "@react-navigation/material-top-tabs";
import { useEffect } from "react";
import { useLatest } from "@/utils/useLatest";

interface TabBarProps extends MaterialTopTabBarProps {
	onTabChange: (index: number, name: string) => void;
}

/** A screen with a single tab needs no bar. */
export function TabBar({ onTabChange, ...bar }: TabBarProps) {
	const { index, routes } = bar.state;
	const name = routes[index]?.name ?? "";
	const latestOnTabChange = useLatest(onTabChange);
	useEffect(() => latestOnTabChange.current(index, name), [index, name]);
	return routes.length > 1 ? <StandardTabBar {...bar} /> : null;
}

import { useMemo } from "react";
import { makeScheduleStoreSelector, SelectedScheduleView } from "@/providers/ScheduleStore";

const useSelectedView = makeScheduleStoreSelector(({ selectedView }) => selectedView);

type SetView = (view: SelectedScheduleView) => void;
type Shortcuts = Record<"day" | "list" | "week" | "map", () => void>;

/** The schedule's selected view. The caller doesn't rerender for the schedule's other choices. */
export function useSelectedScheduleView(): [SelectedScheduleView, Shortcuts, SetView] {
	const [selectedView, set] = useSelectedView();
	const [shortcuts, setView] = useMemo(() => {
		const show: SetView = (view) => set((state) => ({ ...state, selectedView: view }));
		const all: Shortcuts = {
			day: () => show(SelectedScheduleView.Day),
			list: () => show(SelectedScheduleView.List),
			week: () => show(SelectedScheduleView.Week),
			map: () => show(SelectedScheduleView.Map),
		};
		return [all, show] as const;
	}, [set]);
	return [selectedView, shortcuts, setView];
}

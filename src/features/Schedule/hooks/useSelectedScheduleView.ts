import { useMemo } from "react";
import { makeScheduleStoreSelector, SelectedScheduleView } from "@/providers/ScheduleStore";

const useSelectedView = makeScheduleStoreSelector(({ selectedView }) => selectedView);

type SetView = (view: SelectedScheduleView) => void;
type Shortcuts = Record<"day" | "list" | "week" | "map", () => void>;

/** The schedule's selected view. The caller doesn't rerender for the schedule's other choices. */
export function useSelectedScheduleView(): [SelectedScheduleView, Shortcuts, SetView] {
	const [selectedView, setState] = useSelectedView();
	const [shortcuts, setView] = useMemo(() => {
		const selectView: SetView = (view) => setState((state) => ({ ...state, selectedView: view }));
		const viewShortcuts: Shortcuts = {
			day: () => selectView(SelectedScheduleView.Day),
			list: () => selectView(SelectedScheduleView.List),
			week: () => selectView(SelectedScheduleView.Week),
			map: () => selectView(SelectedScheduleView.Map),
		};
		return [viewShortcuts, selectView] as const;
	}, [setState]);
	return [selectedView, shortcuts, setView];
}

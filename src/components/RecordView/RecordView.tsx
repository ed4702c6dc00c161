import {
	createContext,
	type ReactNode,
	type Ref,
	useContext,
	useEffect,
	useImperativeHandle,
	useRef,
	useState,
} from "react";
import { ScrollView, type ScrollViewProps } from "react-native";
import { LoadAndError, LocalErrorProvider } from "@/components/LoadAndError";
import { InScrollViewContext } from "@/components/ObjectViewTabs";
import { refreshControl, usePullToRefresh } from "@/hooks/usePullToRefresh";
import type { RecordScreen } from "@/hooks/useRecordScreen";
import { useReportScrolled } from "@/tessaline";
import { useTopOfNewStatus } from "./useTopOfNewStatus";

const ShowHiddenAction = createContext<(isRunning: boolean) => void>(() => undefined);

/** While an action runs that no button in sight shows, the record's screen shows it and takes no other press. */
export function useHiddenAction(isRunning: boolean) {
	const show = useContext(ShowHiddenAction);
	useEffect(() => {
		show(isRunning);
		return () => show(false);
	}, [isRunning, show]);
}

interface RecordViewProps<Found> extends Omit<ScrollViewProps, "children"> {
	view: RecordScreen<Found>;
	/** Stands there until anything is known of the record. */
	placeholder: ReactNode;
	children: (record: Found) => ReactNode;
	/** What can be done with it depends on this one. */
	status?: string;
	ref?: Ref<ScrollView>;
}

/** The screen of one record: what went wrong above it, and all of it in one scroll view that can be pulled. */
export function RecordView<Found>({
	view: { record, isLoading, problem, isDeleting, refetch },
	placeholder,
	children,
	...scrollView
}: RecordViewProps<Found>) {
	const [isActing, setIsActing] = useState(false);
	const isBusy = isDeleting || isActing;
	return (
		<LocalErrorProvider>
			<LoadAndError loading={isBusy} {...problem} enableContext />
			{isLoading ? placeholder : null}
			{record ? (
				<ShowHiddenAction value={setIsActing}>
					<Page {...scrollView} isBusy={isBusy} refetch={refetch}>
						{children(record)}
					</Page>
				</ShowHiddenAction>
			) : null}
		</LocalErrorProvider>
	);
}

interface PageProps extends ScrollViewProps {
	isBusy: boolean;
	refetch: () => Promise<unknown>;
	status?: string;
	ref?: Ref<ScrollView>;
}

function Page({ isBusy, refetch, status, ref, children, ...scrollView }: PageProps) {
	const page = useRef<ScrollView>(null);
	useImperativeHandle(ref, () => page.current as ScrollView);
	const pull = usePullToRefresh(refetch);
	const reportScrolled = useReportScrolled();
	const noteTouch = useTopOfNewStatus(page, status);
	return (
		<ScrollView
			{...reportScrolled}
			ref={page}
			onTouchStart={noteTouch}
			onPointerDown={noteTouch}
			// Presses in its sheets come by here, and would only close the keyboard.
			keyboardShouldPersistTaps="handled"
			{...scrollView}
			// Nobody bills or approves what is about to go.
			pointerEvents={isBusy ? "none" : "auto"}
			refreshControl={refreshControl(pull)}
		>
			<InScrollViewContext value>{children}</InScrollViewContext>
		</ScrollView>
	);
}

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
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from "react-native";
import { LoadAndError, LocalErrorProvider } from "@/components/LoadAndError";
import { InScrollViewContext } from "@/components/ObjectViewTabs";
import { refreshControl, usePullToRefresh } from "@/hooks/usePullToRefresh";
import type { RecordScreen } from "@/hooks/useRecordScreen";
import { useReportScrolled } from "@/tessaline";
import { useScrollTopOnNewStatus } from "./useScrollTopOnNewStatus";

const HiddenActionContext = createContext<(isRunning: boolean) => void>(() => undefined);

/** While an action runs whose button isn't visible, the record's screen shows that and blocks other presses. */
export function useShowHiddenAction(isRunning: boolean) {
	const setIsRunning = useContext(HiddenActionContext);
	useEffect(() => {
		setIsRunning(isRunning);
		return () => setIsRunning(false);
	}, [isRunning, setIsRunning]);
}

interface RecordViewProps<WorkRecord> extends Omit<ScrollViewProps, "children"> {
	view: RecordScreen<WorkRecord>;
	/** Shown until anything is known about the record. */
	placeholder: ReactNode;
	children: (record: WorkRecord) => ReactNode;
	/** The available actions depend on it. */
	status?: string;
	ref?: Ref<ScrollViewInstance>;
}

/** The screen of one record: errors at the top, and the content in one scroll view with pull-to-refresh. */
export function RecordView<WorkRecord>({
	view: { record, isLoading, problem, isDeleting, refetch },
	placeholder,
	children,
	...scrollView
}: RecordViewProps<WorkRecord>) {
	const [isHiddenActionRunning, setIsHiddenActionRunning] = useState(false);
	const isBusy = isDeleting || isHiddenActionRunning;
	return (
		<LocalErrorProvider>
			<LoadAndError loading={isBusy} {...problem} enableContext />
			{isLoading ? placeholder : null}
			{record ? (
				<HiddenActionContext value={setIsHiddenActionRunning}>
					<Page {...scrollView} isBusy={isBusy} refetch={refetch}>
						{children(record)}
					</Page>
				</HiddenActionContext>
			) : null}
		</LocalErrorProvider>
	);
}

interface PageProps extends Pick<RecordViewProps<unknown>, "status" | "ref">, ScrollViewProps {
	isBusy: boolean;
	refetch: () => Promise<unknown>;
}

function Page({ isBusy, refetch, status, ref, children, ...scrollView }: PageProps) {
	const page = useRef<ScrollViewInstance>(null);
	useImperativeHandle(ref, () => page.current as ScrollViewInstance);
	const pullToRefresh = usePullToRefresh(refetch);
	const reportScrolled = useReportScrolled();
	const handleTouch = useScrollTopOnNewStatus(page, status);
	return (
		<ScrollView
			{...reportScrolled}
			ref={page}
			onTouchStart={handleTouch}
			onPointerDown={handleTouch}
			// Presses in its sheets are handled here too, and would otherwise only close the keyboard.
			keyboardShouldPersistTaps="handled"
			{...scrollView}
			// While a record is being deleted or changed, no other action may start.
			pointerEvents={isBusy ? "none" : "auto"}
			refreshControl={refreshControl(pullToRefresh)}
		>
			<InScrollViewContext value>{children}</InScrollViewContext>
		</ScrollView>
	);
}

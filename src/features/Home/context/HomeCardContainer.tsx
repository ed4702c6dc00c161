import {
	createContext,
	type PropsWithChildren,
	type ReactNode,
	Suspense,
	useContext,
	useLayoutEffect,
	useState,
} from "react";
import { type LayoutChangeEvent, View } from "react-native";
import { ErrorBoundary } from "@/components/ErrorFallback";
import { storage, storeOptional } from "@/utils/storage";

const HEIGHTS_KEY = "@homeCardHeights";
type Heights = Partial<Record<string, number>>;

const CardLoadingContext = createContext<(isLoading: boolean) => void>(() => undefined);

/** Tells the card's container whether content is still loading. Meanwhile the card keeps its last height. */
export function useKeepHeight(isLoading: boolean): void {
	const setIsLoading = useContext(CardLoadingContext);
	useLayoutEffect(() => {
		setIsLoading(isLoading);
		return () => setIsLoading(false);
	}, [setIsLoading, isLoading]);
}

function LoadingCode() {
	useKeepHeight(true);
	return null;
}

interface Props extends PropsWithChildren {
	name: string;
	/** Shown instead of a card that crashes. */
	fallback?: ReactNode;
	/** The height while it loads for the first time. */
	expectedHeight?: number;
}

/** Contains one of Home's cards: isolates its failures, and keeps its height while it loads. */
export function HomeCardContainer({ name, fallback, expectedHeight, children }: Props) {
	const [isLoading, setIsLoading] = useState(false);
	const [lastHeight] = useState(() => storage.readObject<Heights>(HEIGHTS_KEY)?.[name]);
	const storeHeight = ({ nativeEvent }: LayoutChangeEvent) => {
		if (isLoading) return;
		const height = Math.round(nativeEvent.layout.height);
		const heights = storage.readObject<Heights>(HEIGHTS_KEY);
		if (heights?.[name] !== height) storeOptional(HEIGHTS_KEY, { ...heights, [name]: height });
	};
	return (
		<View style={isLoading && { minHeight: lastHeight || expectedHeight }} onLayout={storeHeight}>
			<CardLoadingContext value={setIsLoading}>
				<ErrorBoundary onRetry={() => undefined} fallback={fallback}>
					<Suspense fallback={<LoadingCode />}>{children}</Suspense>
				</ErrorBoundary>
			</CardLoadingContext>
		</View>
	);
}

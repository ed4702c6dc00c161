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
import { remember, storage } from "@/utils/storage";

const HEIGHTS_KEY = "@homeCardHeights";
type Heights = Partial<Record<string, number>>;

const PlaceContext = createContext<(isLoading: boolean) => void>(() => undefined);

/** A card says with it that its content is still to come: until then its place stays as high as it last was. */
export function useKeepPlace(isLoading: boolean): void {
	const tell = useContext(PlaceContext);
	useLayoutEffect(() => {
		tell(isLoading);
		return () => tell(false);
	}, [tell, isLoading]);
}

function CodeToCome() {
	useKeepPlace(true);
	return null;
}

interface Props extends PropsWithChildren {
	name: string;
	/** What a broken card leaves, if it doesn't say so itself. */
	fallback?: ReactNode;
	/** How high it will be, as far as that can be told before it has ever stood there. */
	usualHeight?: number;
}

/** Where one card of Home stands. What it lacks or breaks stays its own, and it pushes nothing aside. */
export function HomePlace({ name, fallback, usualHeight, children }: Props) {
	const [isLoading, setIsLoading] = useState(false);
	const [lastHeight] = useState(() => storage.readObject<Heights>(HEIGHTS_KEY)?.[name]);
	const rememberHeight = ({ nativeEvent }: LayoutChangeEvent) => {
		if (isLoading) return;
		const height = Math.round(nativeEvent.layout.height);
		const heights = storage.readObject<Heights>(HEIGHTS_KEY);
		if (heights?.[name] !== height) remember(HEIGHTS_KEY, { ...heights, [name]: height });
	};
	return (
		<View style={isLoading && { minHeight: lastHeight || usualHeight }} onLayout={rememberHeight}>
			<PlaceContext value={setIsLoading}>
				<ErrorBoundary onRetry={() => undefined} fallback={fallback}>
					<Suspense fallback={<CodeToCome />}>{children}</Suspense>
				</ErrorBoundary>
			</PlaceContext>
		</View>
	);
}

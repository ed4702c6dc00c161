import { useNavigation } from "@react-navigation/native";
import { Component, type PropsWithChildren, type ReactNode, useEffect, useRef } from "react";
import { navigateAwayFromError } from "@/navigation/routes";
import { useUserContext } from "@/providers/User";
import { recordError } from "@/utils/logging";
import { ErrorFallback } from "./ErrorFallback";

interface Props {
	onRetry: () => void;
	/** Replaces the apology and its button. */
	fallback?: ReactNode;
	children: ReactNode;
}

/** Limits a crash to one part of the app. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
	state = { hasFailed: false };

	static getDerivedStateFromError = () => ({ hasFailed: true });

	componentDidCatch(error: unknown, { componentStack }: { componentStack?: string | null }) {
		recordError(error, { componentStack });
	}

	reset = () => {
		if (this.state.hasFailed) this.setState({ hasFailed: false });
	};

	render() {
		const { children, onRetry, fallback = <ErrorFallback onRetry={onRetry} /> } = this.props;
		return this.state.hasFailed ? fallback : children;
	}
}

/** Around each screen. Since the screens of a tab stay mounted, a crashed one is retried when it is next opened. */
export function ScreenErrorBoundary({ children }: PropsWithChildren) {
	const navigation = useNavigation();
	const { user } = useUserContext();
	const boundaryRef = useRef<ErrorBoundary>(null);

	useEffect(() => {
		let wasLeft = false;
		const unsubscribers = [
			navigation.addListener("blur", () => {
				wasLeft = true;
			}),
			navigation.addListener("focus", () => {
				if (wasLeft) boundaryRef.current?.reset();
				wasLeft = false;
			}),
		];
		return () => {
			for (const unsubscribe of unsubscribers) unsubscribe();
		};
	}, [navigation]);

	const leaveScreen = () => {
		navigateAwayFromError(user.admin);
		// The button may lead to this same screen.
		if (navigation.isFocused()) boundaryRef.current?.reset();
	};
	return (
		<ErrorBoundary ref={boundaryRef} onRetry={leaveScreen}>
			{children}
		</ErrorBoundary>
	);
}

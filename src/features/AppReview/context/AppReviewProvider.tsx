import { lazy, type PropsWithChildren, Suspense, useContext, useState } from "react";
import { AfterFirstFrame } from "@/components/AfterFirstFrame";
import { ErrorBoundary } from "@/components/ErrorFallback";
import { SessionContext } from "@/providers/Session";
import { AppReviewContext } from "./AppReviewContext";

const AppReviewCheck = lazy(async () => ({
	default: (await import("./AppReviewCheck")).AppReviewCheck,
}));

/** Holds whether to ask for a review. Loads after the first frame. */
export function AppReviewProvider({ children }: PropsWithChildren) {
	const [appReview, setAppReview] = useState(useContext(AppReviewContext));
	const isSignedIn = useContext(SessionContext).session !== undefined;
	return (
		<AppReviewContext value={appReview}>
			{children}
			<ErrorBoundary onRetry={() => undefined} fallback={null}>
				{isSignedIn ? (
					<AfterFirstFrame>
						{() => (
							<Suspense fallback={null}>
								<AppReviewCheck onChange={setAppReview} />
							</Suspense>
						)}
					</AfterFirstFrame>
				) : null}
			</ErrorBoundary>
		</AppReviewContext>
	);
}

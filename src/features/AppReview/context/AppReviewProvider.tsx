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
	const initialAppReview = useContext(AppReviewContext);
	const [appReview, setAppReview] = useState(initialAppReview);
	const { session } = useContext(SessionContext);
	return (
		<AppReviewContext value={appReview}>
			{children}
			{/* If the check fails, nobody is asked for a review. */}
			<ErrorBoundary onRetry={() => undefined} fallback={null}>
				{session ? (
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

import { useCallback, useMemo } from "react";
import { useE2EProfiling } from "@/hooks/useE2EProfiling";
import { useOnboardingState } from "@/hooks/useOnboardingState";
import { useAuthorize } from "@/providers/Authorization";
import { useUserContext } from "@/providers/User";
import { startProfilingFlow } from "@/utils/profiling";
import { AppBar } from "../../components/AppBar";
import { HomeProvider, useHomeOffer } from "../../context";
import { Home } from "./Home";
import { adminHomeComponents, HomeComponentKey, nonAdminHomeComponents } from "./homeComponents";
import { PERFORMANCE_FLOW } from "./useScreenPerformanceTracking";

const startFlow = () => startProfilingFlow(PERFORMANCE_FLOW);

/** The first screen after sign-in. */
export function HomeLoader() {
	const { can } = useAuthorize();
	const { admin } = useUserContext().user;
	const [{ HomeCoreAction: isCoreActionPending }, completeOnboardingTask] = useOnboardingState();
	const completeCoreAction = useCallback(
		() => completeOnboardingTask("HomeCoreAction"),
		[completeOnboardingTask],
	);
	const homeOffer = useHomeOffer(isCoreActionPending, completeCoreAction);
	const homeComponents = useMemo(() => {
		const components = admin ? adminHomeComponents : nonAdminHomeComponents;
		return components.filter(({ key, requiredPermission }) => {
			if (key === HomeComponentKey.CoreAction && !isCoreActionPending) return false;
			return !requiredPermission || can(requiredPermission);
		});
	}, [admin, can, isCoreActionPending]);
	useE2EProfiling(startFlow);
	return (
		<HomeProvider {...homeOffer} completeCoreAction={completeCoreAction}>
			<AppBar />
			<Home homeComponents={homeComponents} />
		</HomeProvider>
	);
}

import { useMemo } from "react";
import { useE2EProfiling } from "@/hooks/useE2EProfiling";
import { useAuthorize } from "@/providers/Authorization";
import { useUserContext } from "@/providers/User";
import { startProfilingFlow } from "@/utils/profiling";
import { AppBar } from "../../components/AppBar";
import { HomeProvider } from "../../context";
import { Home } from "./Home";
import { adminHomeComponents, nonAdminHomeComponents } from "./homeComponents";
import { PERFORMANCE_FLOW } from "./useScreenPerformanceTracking";

const startFlow = () => startProfilingFlow(PERFORMANCE_FLOW);
const nothing = () => undefined;

/** Where a signed-in person arrives. */
export function HomeLoader() {
	const { can } = useAuthorize();
	const { admin } = useUserContext().user;
	const homeComponents = useMemo(
		() =>
			(admin ? adminHomeComponents : nonAdminHomeComponents).filter(
				({ requiredPermission }) => !requiredPermission || can(requiredPermission),
			),
		[admin, can],
	);
	useE2EProfiling(startFlow);
	return (
		// There is no card yet that offers a first thing to do.
		<HomeProvider isCoreActionComplete completeCoreAction={nothing}>
			<AppBar />
			<Home homeComponents={homeComponents} />
		</HomeProvider>
	);
}

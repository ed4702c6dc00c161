import { LoadAndError } from "@/components/LoadAndError";
import { useSetUpContext } from "../../context";
import { SetUpHeader } from "../../navigation";
import { StripeLaunch } from "./StripeLaunch";

export function StripeLaunchLoader() {
	const { loading } = useSetUpContext();
	if (!loading) return <StripeLaunch />;
	return (
		<>
			<SetUpHeader />
			<LoadAndError loading />
		</>
	);
}

import { LoadAndError } from "@/components/LoadAndError";
import { useSetUpContext } from "../../context";
import { SetUpHeader } from "../../navigation";
import { StripeLaunch } from "./StripeLaunch";

export const StripeLaunchLoader = () =>
	useSetUpContext().loading ? (
		<>
			<SetUpHeader />
			<LoadAndError loading />
		</>
	) : (
		<StripeLaunch />
	);

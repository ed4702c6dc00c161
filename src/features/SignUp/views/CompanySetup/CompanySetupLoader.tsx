import { NavigationHeader } from "@/components/NavigationHeader";
import { CompanySetup } from "./CompanySetup";

export const CompanySetupLoader = () => (
	<>
		<NavigationHeader withoutBackButton showBriskoAiIcon={false} />
		<CompanySetup />
	</>
);

import { NavigationHeader } from "@/components/NavigationHeader";
import { SentryProfiler } from "@/components/SentryProfiler";
import { CompanySetup } from "./CompanySetup";

export const CompanySetupLoader = () => (
	<SentryProfiler name="CompanySetupView">
		<NavigationHeader withoutBackButton showBriskoAiIcon={false} />
		<CompanySetup />
	</SentryProfiler>
);

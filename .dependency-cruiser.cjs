/**
 * What a folder of src may import. An import goes down this table, or sideways within its own row;
 * files never import each other in a ring.
 */
const F = {
	tessaline: "^src/tessaline/",
	platform: "^src/platform/",
	utils: "^src/(utils|intl)/",
	routes: "^src/navigation/routes/",
	tokens: "^src/modules/Authentication/tokens/",
	graphql: "^src/graphql/",
	providers: "^src/providers/",
	hooks: "^src/hooks/",
	components: "^src/components/",
	modules: "^src/modules/",
	features: "^src/features/",
	navigation: "^src/navigation/",
	root: "^src/root/",
	netInfo: "^src/providers/NetInfo/",
	session: "^src/providers/Session/",
};
/**
 * Builds an allow-list as a forbidden rule: an import is reported when it points into one of the
 * four top folders and its path matches no pattern in `allowed`. With `only("platform",
 * F.platform, [F.platform, F.utils], ...)`, a platform file may import src/utils/x.ts, but
 * src/hooks/y.ts matches neither pattern and is an error. A folder must therefore list itself, or
 * its own files couldn't use each other. Packages don't start with one of those folders and pass,
 * and so do imports made by tests and gallery files.
 */
const only = (name, from, allowed, comment) => ({
	name,
	severity: "error",
	comment,
	from: { path: from, pathNot: "\\.(test|gallery)\\.tsx?$" },
	to: { path: "^(src|service|e2e|scripts)/", pathNot: allowed },
});
/**
 * The lowest layers, spread into the lists of graphql, providers, hooks, components and modules. A
 * pattern added here opens that folder to those five at once. The platform and utils rules write
 * out their own shorter lists, because neither may use the whole kit.
 */
const base = [F.platform, F.utils, F.tessaline];

// An import is an error when it matches both `from` and `to` of an entry. The modules entry sets
// `from` after the spread so that it replaces the one from `only`: the token store lies inside
// src/modules but has its own, narrower rule. In feature-door, `$1` is the folder captured in
// `from`, so a file of features/jobs may import anything in features/jobs, but of features/quotes
// just index.ts or forScreens.ts. Type-only imports are read too, so they obey the layers, while a
// ring that contains one is let through.
module.exports = {
	forbidden: [
		{
			name: "no-ring",
			severity: "error",
			comment: "Two files import each other: move what both need into a third.",
			from: { path: "^src/" },
			to: { circular: true, viaOnly: { dependencyTypesNot: ["type-only"] } },
		},
		only(
			"kit",
			F.tessaline,
			// The hook knows only React, and the folders below the kit need it too.
			[F.tessaline, "^src/utils/useLatest/"],
			"The kit knows nothing of the app: pass it in as a prop or through its context.",
		),
		only("platform", F.platform, [F.platform, F.utils], "The platform layer uses src/utils only."),
		only(
			"utils",
			F.utils,
			[F.utils, F.platform, F.routes, "^src/graphql/enums\\.ts$", "^src/tessaline/safeLink/"],
			"Utilities use each other, the platform, the route names and the check of addresses.",
		),
		only(
			"routes",
			F.routes,
			[F.routes, F.utils],
			"Every screen imports the route functions, so they import src/utils only: pass the rest in.",
		),
		only(
			"token-store",
			F.tokens,
			[F.tokens, F.platform, F.utils],
			"The GraphQL steps use the token store, so it uses the platform and src/utils only.",
		),
		only(
			"graphql",
			F.graphql,
			[F.graphql, F.tokens, F.netInfo, F.session, ...base],
			"src/graphql uses the token store, the network and session providers, the platform and utilities.",
		),
		only(
			"providers",
			F.providers,
			[F.providers, F.graphql, F.tokens, F.routes, ...base],
			"Providers use other providers and what lies below them.",
		),
		only(
			"hooks",
			F.hooks,
			[F.hooks, F.routes, F.providers, F.graphql, F.tokens, ...base],
			"Hooks use the route functions, providers and what lies below.",
		),
		only(
			"components",
			F.components,
			[F.components, F.routes, F.hooks, F.providers, F.graphql, F.tokens, ...base],
			"A shared component needs something of a feature or module: pass it in, or move that down.",
		),
		{
			...only(
				"modules",
				F.modules,
				[F.modules, F.components, F.routes, F.hooks, F.providers, F.graphql, ...base],
				"Modules use other modules, components and below.",
			),
			from: { path: F.modules, pathNot: [F.tokens, "\\.(test|gallery)\\.tsx?$"] },
		},
		{
			name: "feature-door",
			severity: "error",
			comment:
				"Another feature is used through its index.ts only, or through forScreens.ts, which the start doesn't read.",
			from: { path: "^src/features/([^/]+)/" },
			to: {
				path: "^src/features/",
				pathNot: ["^src/features/$1/", "^src/features/[^/]+/(index|forScreens)\\.ts$"],
			},
		},
		{
			name: "features-below-navigation",
			severity: "error",
			comment:
				"Features open screens by route name (src/navigation/routes); navigators and root lie above them.",
			from: { path: F.features },
			to: { path: [F.root, "^src/navigation/(stacks|tabs|links)/"] },
		},
		{
			name: "root-on-top",
			severity: "error",
			comment: "Nothing imports src/root.",
			from: { path: "^src/", pathNot: F.root },
			to: { path: F.root },
		},
		{
			name: "stand-in-stays-out",
			severity: "error",
			comment:
				"The stand-in service and the walks are never part of the app, and use nothing of it.",
			from: { path: "^src/", pathNot: "\\.test\\.tsx?$" },
			to: { path: "^(service|e2e|scripts)/" },
		},
		{
			name: "service-alone",
			severity: "error",
			comment: "The stand-in service imports nothing of the app.",
			from: { path: "^service/", pathNot: "\\.test\\.tsx?$" },
			to: { path: "^(src|e2e)/" },
		},
		{
			name: "walks-alone",
			severity: "error",
			comment: "Walks see the app as a person does.",
			from: { path: "^e2e/" },
			to: { path: "^src/" },
		},
	],
	options: {
		doNotFollow: { path: "node_modules" },
		exclude: { path: "\\.generated\\.ts$" },
		tsConfig: { fileName: "tsconfig.json" },
		tsPreCompilationDeps: true,
		moduleSystems: ["es6", "cjs"],
		enhancedResolveOptions: { extensions: [".web.tsx", ".web.ts", ".tsx", ".ts", ".js"] },
		cache: { folder: "node_modules/.cache/boundaries", strategy: "content" },
	},
};

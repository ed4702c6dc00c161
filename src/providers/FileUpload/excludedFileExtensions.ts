/** Programs and disk images can't be attached. */
export const excludedFileExtensions: readonly string[] = [
	...["exe", "dll", "dmp", "msp", "so", "scf", "sys", "class", "cmd", "bat", "com"],
	...["bin", "enc", "hex", "hqx", "dmg", "iso", "mdf", "nri", "pvm", "vcd", "vmdk"],
];

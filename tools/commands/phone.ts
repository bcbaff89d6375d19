import { spawnSync } from "node:child_process";
import { projectRoot } from "../lib/project";

const [platform = "android"] = process.argv.slice(2);
const { status } = spawnSync("expo", [`run:${platform}`], { cwd: projectRoot, stdio: "inherit" });
process.exit(status ?? 1);

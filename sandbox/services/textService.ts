/*
 * Answers with the hashes of all clusters in a language, or with the texts of one cluster. Both
 * routes pass the language through toTextLanguage, so hash and texts belong to the same one.
 */
import { Hono } from "hono";
import { isValueOfObject } from "../../src/common/objects";
import { ContentType } from "../../src/i18n/served/ContentType";
import { hashClusters, textClusters, toTextLanguage } from "../texts";
import { answerEnvelope, refuse } from "./answerEnvelope";

/** Names of codes in clusters, with hashes that tell whether a cluster has changed. */
export const createTextService = () =>
  new Hono()
    .get("/hashes", (c) => answerEnvelope(c, hashClusters(toTextLanguage(c.req.query("language")))))
    .get("/textResources", (c) => {
      const { cluster, language } = c.req.query();
      // The check comes before the lookup, so an unknown cluster ends in a 404.
      return isValueOfObject(ContentType, cluster)
        ? answerEnvelope(c, textClusters[toTextLanguage(language)][cluster])
        : refuse(c, 404, "TEXT_1001", "There is no such cluster.");
    });

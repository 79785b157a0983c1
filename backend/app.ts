/*
 * Builds a whole backend in one process: a state, a Hono app whose routes work on that state, and
 * a small object to reach both from outside. Hono runs matching handlers in the order they were
 * registered, so the order of the calls here is part of the behaviour. A request meets the general
 * steps first, then the access check if its path asks for one, then the route that answers it.
 * Whatever a handler throws ends in one place, which turns it into a JSON reply or lets it
 * through.
 */
import { Hono } from 'hono'
import { cors } from 'hono/cors'
import { apiPaths, checkAccess } from './access'
import type { Mail } from './mails'
import type { Api } from './replies'
import { UnreadableRequest } from './requests'
import { accountRoutes } from './routes/account'
import { allergenEditRoutes } from './routes/allergenEdits'
import { brandEditRoutes } from './routes/brandEdits'
import { brandRoutes } from './routes/brands'
import { builtPageRoutes } from './routes/builtPage'
import { categoryRoutes } from './routes/categories'
import { curatedListEditRoutes } from './routes/curatedListEdits'
import { curatedListRoutes } from './routes/curatedLists'
import { dataEntryQueueRoutes } from './routes/dataEntryQueues'
import { ingredientEditRoutes } from './routes/ingredientEdits'
import { ingredientRoutes } from './routes/ingredients'
import { listRoutes } from './routes/lists'
import { onboardingRoutes } from './routes/onboarding'
import { onboardingEditRoutes } from './routes/onboardingEdits'
import { pictureRoutes } from './routes/pictures'
import { policyRoutes } from './routes/policies'
import { pollEditRoutes } from './routes/pollEdits'
import { pollRoutes } from './routes/polls'
import { productEditRoutes } from './routes/productEdits'
import { productRequestRoutes } from './routes/productRequests'
import { productRoutes } from './routes/products'
import { promotionRoutes } from './routes/promotions'
import { pushMessageRoutes } from './routes/pushMessages'
import { recaptchaRoutes } from './routes/recaptcha'
import { reviewQueueRoutes } from './routes/reviewQueues'
import { scanningRoutes } from './routes/scanning'
import { searchRoutes } from './routes/search'
import { shoppingGuideRoutes } from './routes/shoppingGuide'
import { signUpRoutes } from './routes/signUp'
import { staffLookupRoutes } from './routes/staffLookups'
import { statisticsRoutes } from './routes/statistics'
import { storeGuideEditRoutes } from './routes/storeGuideEdits'
import { storeRoutes } from './routes/stores'
import { submissionRoutes } from './routes/submissions'
import { suggestionRoutes } from './routes/suggestions'
import { ConnectionDropped, testControls, watchRequests } from './routes/testControls'
import { tokenRoutes } from './routes/tokens'
import { userEditRoutes } from './routes/userEdits'
import { videoRoutes } from './routes/videos'
import { createState, resetState } from './state'

/**
 * The object itself is optional too: `createBackend()` gives an API without pages that drops its
 * mails.
 */
interface Options {
  /** Folder of the built page. Without it only the API answers. */
  pageFolder?: string
  /** Called for each mail that would go out. */
  onMail?: (mail: Mail) => void
}

/** A backend with sample data of its own. Tests use it in place of the network. */
export const createBackend = ({ pageFolder, onMail = () => {} }: Options = {}) => {
  // Routes and `reset` hold this same object. A reset therefore has to change it in place, because
  // the routes would never see a new one.
  const state = createState()
  const api = new Hono<Api>()

  // Comes first because browsers send preflight requests without credentials: they are answered
  // here, before the access check could refuse them.
  api.use(cors())
  // A request that one of these two answers goes no further, so it never meets the access check
  // below.
  testControls(api, state)
  recaptchaRoutes(api, state)

  // Covers only what is registered after it: a route moved above this loop would answer without
  // the check. The watcher stands before the check and so also meets requests that the check
  // refuses.
  for (const path of apiPaths) api.use(path, watchRequests(state), checkAccess(state))
  tokenRoutes(api, state)
  accountRoutes(api, state)
  // The only routes that are given `onMail`.
  signUpRoutes(api, state, onMail)
  pushMessageRoutes(api)
  onboardingRoutes(api, state)
  listRoutes(api, state)
  productRoutes(api, state)
  scanningRoutes(api, state)
  submissionRoutes(api, state)
  ingredientRoutes(api, state)
  curatedListRoutes(api, state)
  shoppingGuideRoutes(api, state)
  categoryRoutes(api, state)
  storeRoutes(api, state)
  brandRoutes(api, state)
  promotionRoutes(api, state)
  pollRoutes(api, state)
  searchRoutes(api, state)
  suggestionRoutes(api, state)
  videoRoutes(api, state)
  reviewQueueRoutes(api, state)
  productRequestRoutes(api, state)
  dataEntryQueueRoutes(api, state)
  productEditRoutes(api, state)
  staffLookupRoutes(api, state)
  ingredientEditRoutes(api, state)
  allergenEditRoutes(api, state)
  userEditRoutes(api, state)
  statisticsRoutes(api, state)
  curatedListEditRoutes(api, state)
  storeGuideEditRoutes(api, state)
  brandEditRoutes(api, state)
  pollEditRoutes(api, state)
  onboardingEditRoutes(api, state)

  pictureRoutes(api, state)
  policyRoutes(api)
  // Registered after the API, so that an API route wins where both match a path.
  if (pageFolder) builtPageRoutes(api, state, pageFolder)

  api.notFound(context => context.json({ status: 'failed', messages: ['Not found'] }, 404))
  api.onError((error, context) => {
    // Thrown again so that the caller's `fetch` fails as on a broken connection. A reply here
    // would turn the drop into an ordinary error.
    if (error instanceof ConnectionDropped) throw error
    if (error instanceof UnreadableRequest)
      return context.json({ status: 'failed', messages: ['The request cannot be read'] }, 400)
    // Only unexpected errors get this far. The details go to the log, the client gets a fixed
    // text.
    console.error(error)
    return context.json({ status: 'failed', messages: ['The server made a mistake'] }, 500)
  })

  // `request` also takes a bare path, which `new URL` completes with the base. A full address
  // keeps its own host, and a ready `Request` is passed on as it is, without `init`.
  return {
    /** Puts the sample data back and forgets everything else. */
    reset: () => resetState(state),
    fetch: api.fetch,
    /** Like `fetch`, answered in this process. */
    request: async (url: string | URL | Request, init?: RequestInit) =>
      api.fetch(url instanceof Request ? url : new Request(new URL(url, 'http://127.0.0.1:4000'), init)),
  }
}

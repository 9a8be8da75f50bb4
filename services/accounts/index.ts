import type { Express } from 'express';
import type { World } from '../world.ts';
import { passwordRoutes } from './passwords.ts';
import { seedAccounts } from './samples.ts';
import { signInRoutes } from './signIn.ts';
import { signUpRoutes } from './signUp.ts';

export const accounts = {
  seed: seedAccounts,
  routes(app: Express, world: World) {
    app.use('/auth', signInRoutes(world), signUpRoutes(world), passwordRoutes(world));
  },
};

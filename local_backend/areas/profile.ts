import type { Profile } from '@/backend_client';
import type { Area } from '../http/addApi';
import { forUser } from '../http/Call';

export const profileArea = {
  GetProfile: forUser(({ user }): Profile => user.profile),
} satisfies Area;
